// A portal that wraps the game replaces this file.
window.qvPlatformID ??= 'pellam';
window.qvSetProgress ??= () => {};
window.qvHideLoading ??= () => {};
