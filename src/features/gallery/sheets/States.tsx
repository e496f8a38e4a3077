/** Comes with its components. */
export default function States() {
  return null;
}
