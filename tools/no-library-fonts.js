/** Takes the place of the design library's font loader, which names remote addresses. */
export function Fonts() {
  return null;
}
