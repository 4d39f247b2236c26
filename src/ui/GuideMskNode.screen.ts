import { screen } from '../core/screens';
import { guideMask, NewGuideScript } from './guide-mask';

export default screen({ build: guideMask, script: NewGuideScript });
