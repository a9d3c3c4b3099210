/* global files, filesOf */
// Runs in the page before the app, and loads the files of the app's lazy imports. `files`: the addresses of all files.
// `filesOf`: for each lazily imported module, which files it needs, as indices into `files`.
const requests = new Map();

function fetchFile(file) {
  const known = requests.get(file);
  if (known) return known;
  const request = new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = files[file];
    const fail = () => {
      requests.delete(file);
      // By the name `AsyncRequireError`, the app tells a failed download from a fault in the code.
      const error = new Error(`Loading ${files[file]} failed`);
      reject(Object.assign(error, { name: 'AsyncRequireError' }));
    };
    script.onload = () => {
      script.remove();
      // Each of our files sets `define` on its script element. Hosts may send a page in place of a file that no longer exists.
      if (script.define) resolve(script.define);
      else fail();
    };
    script.onerror = () => {
      script.remove();
      fail();
    };
    document.head.append(script);
  });
  requests.set(file, request);
  return request;
}

async function load(id) {
  // Modules are defined only when all files are loaded: a module that runs before one that it needs would stay broken.
  const parts = await Promise.all(filesOf[id].map(fetchFile));
  for (const define of parts) define();
}

// The empty setter keeps out the bundler's own loader, which would load only one file for each import.
Object.defineProperty(globalThis, '__loadBundleAsync', { get: () => load, set() {} });
