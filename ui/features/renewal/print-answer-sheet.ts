/** Prints the answer sheet that the page holds; whoever saves it as a PDF finds it under the name. */
export function printAnswerSheet(name: string): void {
  const { title } = document;
  document.title = name;
  window.print();
  document.title = title;
}
