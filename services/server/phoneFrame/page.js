const WIDEST_PHONE = 500;
const MARGIN = 20;

const address = `/app/${location.search}${location.hash}`;
const stand = document.querySelector('.stand');
const phone = document.querySelector('.phone');
const app = document.querySelector('iframe');
const footer = document.querySelector('footer');

function scalePhone() {
  const room = Math.min(
    (innerHeight - footer.offsetHeight - 2 * MARGIN) / phone.offsetHeight,
    (innerWidth - 2 * MARGIN) / phone.offsetWidth,
  );
  stand.style.setProperty('--scale', Math.min(1, room));
}

function back() {
  app.contentWindow.postMessage('back', location.origin);
  app.focus();
}

if (innerWidth <= WIDEST_PHONE) {
  location.replace(address);
} else {
  scalePhone();
  addEventListener('resize', scalePhone);
  app.addEventListener('load', () => app.focus());
  app.src = address;
  document.querySelector('button').addEventListener('click', back);
  addEventListener('keyup', ({ key }) => key === 'Escape' && back());
}
