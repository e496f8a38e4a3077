/** Comes with its components. */
export default function Numbers() {
  return null;
}
