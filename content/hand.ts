/** All that is made aside. A process loads what its work needs when it first gets such work. */
export const crafts = {
  print: async (svg: string): Promise<Uint8Array> => (await import('./art/kit/render.ts')).render({ svg }),
  cut: async (font: string, signs: string): Promise<Uint8Array> => (await import('./fonts/cut.ts')).cut(font, signs),
  record: async (sound: string): Promise<Uint8Array> => (await import('./sound/record.ts')).record(sound),
};

type Work = {
  readonly [Craft in keyof typeof crafts]: [id: number, Craft, Parameters<(typeof crafts)[Craft]>];
}[keyof typeof crafts];

// A process that works for `aside.ts`. What fails ends it, and is told there.
process.on('message', ([id, craft, about]: Work) => {
  const make = crafts[craft] as (...about: string[]) => Promise<Uint8Array>;
  // Whoever has asked may have gone meanwhile, and this process follows.
  void make(...about).then((bytes) => process.send!([id, bytes], undefined, undefined, () => {}));
});
process.on('disconnect', () => process.exit());
