declare module 'subset-font' {
  interface Options {
    readonly targetFormat: 'woff2';
    readonly noLayoutClosure: true;
    readonly preserveNameIds: readonly number[];
  }
  export default function subsetFont(font: Uint8Array, text: string, options: Options): Promise<Uint8Array>;
}
