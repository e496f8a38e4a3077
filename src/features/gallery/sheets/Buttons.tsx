/** Comes with its components. */
export default function Buttons() {
  return null;
}
