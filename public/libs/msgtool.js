// The native shell calls msgToWeb; until the game listens, nobody hears it.
window.msgToWeb ??= () => {};
window.setMsgListener ??= (listener) => (window.msgToWeb = listener);
