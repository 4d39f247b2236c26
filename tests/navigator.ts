// PixiJS asks for the kind of browser as soon as it is imported. Older Node.js has no answer.
if (!('navigator' in globalThis)) Object.assign(globalThis, { navigator: { userAgent: '' } });
