export { market, wholeJade } from './market';
