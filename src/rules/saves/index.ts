// Apart from the index of the rules, so that only developers load it.
export { preparedCloudText } from './prepared-cloud-text';
export { preparedSave } from './prepared-save';
