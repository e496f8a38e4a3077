/** Comes with its components. */
export default function Choices() {
  return null;
}
