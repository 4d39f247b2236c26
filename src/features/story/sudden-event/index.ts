export { TuFaShiJian_Id } from './events';
