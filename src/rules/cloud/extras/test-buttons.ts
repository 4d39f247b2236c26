import { readDataByUrl, sendDataToUrl } from '../cloud-text';

// Handlers that a developer can bind to a button of the main scene, to try the cloud text.

/** Writes the text to the log and sends nothing. */
export function testSaveBtn(): void {
  sendDataToUrl();
}

/** Reads an empty text, which only asks for a save. */
export function testReadBtn(): void {
  readDataByUrl('');
}
