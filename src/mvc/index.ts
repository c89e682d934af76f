export * from './facade.ts';
export * from './mediator.ts';
export * from './notice.ts';
export * from './proxy.ts';
