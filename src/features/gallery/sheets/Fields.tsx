/** Comes with its components. */
export default function Fields() {
  return null;
}
