/** Comes with its components. */
export default function Bars() {
  return null;
}
