/** Comes with its components. */
export default function Over() {
  return null;
}
