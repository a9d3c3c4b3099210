/* global files, filesOf */
// Runs in the page before the app, which fetches the files of a lazy import with it. `files` has their addresses,
// `filesOf` the places there of what each import needs.
const coming = new Map();

function fetchFile(file) {
  const known = coming.get(file);
  if (known) return known;
  const arrival = new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = files[file];
    script.onload = () => {
      script.remove();
      resolve(script.define);
    };
    script.onerror = () => {
      script.remove();
      coming.delete(file);
      reject(new Error(`Loading ${files[file]} failed`));
    };
    document.head.append(script);
  });
  coming.set(file, arrival);
  return arrival;
}

async function load(id) {
  // Known only together: a module that runs before another that it needs stays broken.
  const parts = await Promise.all(filesOf[id].map(fetchFile));
  for (const define of parts) define();
}

// The bundler's own loader, which knows one file for each import, would put itself here.
Object.defineProperty(globalThis, '__loadBundleAsync', { get: () => load, set() {} });
