// Pictures that the whole game uses. They come with the first visit, so keep them few.
export { default as soft } from './soft.pictures';
export { default as things } from './things.pictures';
export { default as ui } from './ui.pictures';
