// The native shell calls msgToWeb. Messages that come before the game has set its listener are dropped.
window.msgToWeb ??= () => {};
window.setMsgListener ??= (listener) => (window.msgToWeb = listener);
