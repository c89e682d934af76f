/** The kinds of work that `aside.ts` gives to other processes. A process loads the module for its work when it first needs it. */
export const crafts = {
  print: async (svg: string): Promise<Uint8Array> => (await import('./art/kit/render.ts')).render({ svg }),
  cut: async (font: string, signs: string): Promise<Uint8Array> => (await import('./fonts/cut.ts')).cut(font, signs),
  record: async (sound: string): Promise<Uint8Array> => (await import('./sound/record.ts')).record(sound),
};

type Work = {
  readonly [Craft in keyof typeof crafts]: [id: number, Craft, Parameters<(typeof crafts)[Craft]>];
}[keyof typeof crafts];

// This file runs as a process of its own, which `aside.ts` starts. An error ends the process, and `aside.ts` reports it.
process.on('message', ([id, craft, about]: Work) => {
  const make = crafts[craft] as (...about: string[]) => Promise<Uint8Array>;
  // A failure to send is ignored: the parent process has ended then, and this one exits too.
  void make(...about).then((bytes) => process.send!([id, bytes], undefined, undefined, () => {}));
});
process.on('disconnect', () => process.exit());
