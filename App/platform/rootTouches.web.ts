import { leaveSpot, tellKeyPress, tellTouch } from './touches';

const listen = { capture: true, passive: true };
document.addEventListener('pointerdown', ({ clientX, clientY }) => tellTouch(clientX, clientY), listen);
document.addEventListener(
  'keydown',
  ({ key, repeat }) => (key === 'Enter' || key === ' ' ? tellKeyPress(repeat) : leaveSpot()),
  listen,
);
// A space bar that was held down presses now, just once.
document.addEventListener('keyup', () => tellKeyPress(false), listen);
document.addEventListener('input', leaveSpot, listen);
// A page that is scrolled by a finger, and by a mouse.
document.addEventListener('pointercancel', leaveSpot, listen);
document.addEventListener('wheel', leaveSpot, listen);

export const rootTouches = {};
