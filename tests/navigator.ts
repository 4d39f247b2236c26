// PixiJS reads `navigator` as soon as it is imported, and Node.js 20 has none.
if (!('navigator' in globalThis)) Object.assign(globalThis, { navigator: { userAgent: '' } });
