import { User } from './user';

/** The contract that opens the food street. */
export const WarManager = {
  getBaoweiData: User.getBaoweiData,
  setBaoweiData: User.setBaoweiData,
};
