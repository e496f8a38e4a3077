/** Comes with its components. */
export default function Icons() {
  return null;
}
