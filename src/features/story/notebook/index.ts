export { default as notebookArt } from './pictures';
export { bookShut, pageTurn } from './sounds';
