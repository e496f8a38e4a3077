/** Comes with its components. */
export default function Lists() {
  return null;
}
