// What screens are built with, and what opens them.
export { GameType } from '../base/game-type';
export { Adapt, WidthAdaptor } from './adapt';
export { openCanvas } from './canvas';
export { ExitRoom } from './exit-room';
export { GameBase } from './game-base';
export { LOAD_TIMEOUT_SECONDS } from './loading-layer';
export { type Opening, openPlaces, PrefabManage, screenTypes } from './prefab-manage';
export { bundle, provideScreen, type ScreenSource, type ScriptOf, screen } from './screen';
export { offerVideo, type VideoOffer } from './video-offer';
