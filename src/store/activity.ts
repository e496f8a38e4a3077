/** After this long without a touch and without an action a session is over. */
export const idleLimit = 300_000;

let touched = Date.now();
export const lastTouch = () => touched;
export const noteTouch = () => {
  touched = Date.now();
};
