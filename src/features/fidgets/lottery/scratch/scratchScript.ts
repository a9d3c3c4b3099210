/** The script of the scratch page. It is written as a string: in the phones' compiled app, functions have no source text. */
export const scratchScript = `
// A new frame has no size at first: its covers would be drawn without one and hide nothing.
const whenLaidOut = (run) => document.body.offsetWidth ? run() : requestAnimationFrame(() => whenLaidOut(run));
whenLaidOut(() => {
  const REACH = 20;
  const RUB_EVERY_MS = 90;
  const scale = window.devicePixelRatio || 1;
  const say = (word) => window.ReactNativeWebView.postMessage(word);
  const sheet = (canvas) => {
    canvas.width = canvas.offsetWidth * scale;
    canvas.height = canvas.offsetHeight * scale;
    const pen = canvas.getContext('2d');
    pen.scale(scale, scale);
    return pen;
  };

  const crumbs = [];
  const floor = document.getElementById('crumbs');
  const broom = sheet(floor);
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const fall = () => {
    broom.clearRect(0, 0, floor.offsetWidth, floor.offsetHeight);
    for (let i = crumbs.length - 1; i >= 0; i -= 1) {
      const crumb = crumbs[i];
      crumb.x += crumb.vx;
      crumb.y += crumb.vy += 0.45;
      crumb.turn += crumb.vx * 0.08;
      if (crumb.y > floor.offsetHeight) crumbs.splice(i, 1);
      broom.save();
      broom.translate(crumb.x, crumb.y);
      broom.rotate(crumb.turn);
      broom.fillStyle = crumb.colour;
      broom.fillRect(-crumb.size / 2, -crumb.size / 4, crumb.size, crumb.size / 2);
      broom.restore();
    }
    if (crumbs.length) requestAnimationFrame(fall);
  };
  const crumble = (x, y) => {
    if (isStill || crumbs.length > 140) return;
    if (!crumbs.length) requestAnimationFrame(fall);
    for (let i = 0; i < 2; i += 1)
      crumbs.push({
        x: x + (Math.random() - 0.5) * REACH * 1.6, y, turn: Math.random() * 3,
        vx: (Math.random() - 0.5) * 3.4, vy: -1 - Math.random() * 2.6, size: 4 + Math.random() * 7,
        colour: ['#C3C9E4', '#E4E8FA', '#A9B0D2', '#FFFFFF'][Math.floor(Math.random() * 4)],
      });
  };

  // Shows the page once the ticket's picture has loaded or failed, at the latest after 2.5 seconds.
  const paper = document.querySelector('.paper');
  const show = () => document.body.classList.add('ready');
  if (paper.complete) show();
  paper.onload = paper.onerror = show;
  setTimeout(show, 2500);

  let rubbedAt = 0;
  for (const cover of document.querySelectorAll('.cover')) {
    const pen = sheet(cover);
    let finger, last, isGone = false, isRubbed = false;
    // Hides the prize while the cover's picture loads, and if it fails.
    pen.fillStyle = '#C3C9E4';
    pen.fillRect(0, 0, cover.offsetWidth, cover.offsetHeight);
    const picture = new Image();
    picture.onload = () => {
      if (isRubbed) return;
      pen.imageSmoothingQuality = 'high';
      pen.drawImage(picture, 0, 0, cover.offsetWidth, cover.offsetHeight);
    };
    picture.src = cover.dataset.picture;

    const rub = (event) => {
      const box = cover.getBoundingClientRect();
      // Clears a little above a finger, as the finger hides what is below it.
      const next = [event.clientX - box.left, event.clientY - box.top - (event.pointerType === 'touch' ? REACH : 0)];
      const [x, y] = last || next;
      pen.globalCompositeOperation = 'destination-out';
      pen.lineCap = 'round';
      pen.lineWidth = 2 * REACH;
      pen.beginPath();
      pen.moveTo(x, y);
      pen.lineTo(next[0], next[1] + 0.01);
      pen.stroke();
      const isInside = next[0] > 0 && next[1] > 0 && next[0] < box.width && next[1] < box.height;
      if (isInside && Math.hypot(next[0] - x, next[1] - y) > 2) {
        crumble(next[0] + box.left, next[1] + box.top);
        if (event.timeStamp - rubbedAt > RUB_EVERY_MS) {
          rubbedAt = event.timeStamp;
          say('rub');
        }
      }
      last = next;
    };
    const uncover = () => {
      if (isGone) return;
      isGone = true;
      document.body.classList.add('touched');
      cover.classList.add('gone');
      say('stop');
    };
    cover.addEventListener('pointerdown', (event) => {
      if (isGone || finger !== undefined) return;
      event.preventDefault();
      isRubbed = true;
      finger = event.pointerId;
      last = undefined;
      cover.setPointerCapture(finger);
      document.body.classList.add('touched');
      rub(event);
    });
    cover.addEventListener('pointermove', (event) => event.pointerId === finger && rub(event));
    cover.addEventListener('pointerup', (event) => event.pointerId === finger && uncover());
    // The system has interrupted the touch, for example by a call: the cover stays, and the player can go on.
    cover.addEventListener('pointercancel', () => (finger = undefined));
    // For screen readers and keyboards.
    cover.addEventListener('click', uncover);
    cover.addEventListener('keydown', ({ key }) => (key === 'Enter' || key === ' ') && uncover());
  }
});
`;
