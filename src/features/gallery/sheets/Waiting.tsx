/** Comes with its components. */
export default function Waiting() {
  return null;
}
