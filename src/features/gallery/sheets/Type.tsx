/** Comes with its components. */
export default function Type() {
  return null;
}
