import { AtlasAnimation } from '../app/widgets/AtlasAnimation.ts';
import {
  BezierTween,
  Box,
  Button,
  type Ease,
  FrameAnimation,
  HBox,
  Image,
  Label,
  Particles,
  TweenLoopUtil,
  type VBox,
  backIn,
  backOut,
  circIn,
  linear,
  quadInOut,
  sineIn,
  sineOut,
  timer,
  tween,
} from '../kit/index.ts';
import { sample, space } from './sample.ts';

const again = (parent: Box, run: () => void): Button => {
  const button = parent.add(Button, { width: 160, height: 60, color: '#bf3a2b', right: 0, top: 0, label: '再来' });
  button.onTap(run);
  return button;
};

export function motion(chapter: VBox): void {
  const eases: Record<string, Ease> = { linear, quadInOut, sineIn, sineOut, circIn, backIn, backOut };
  const race = space(
    chapter,
    'tween',
    'Moves any number of any object. The promise settles at the end, and never after `stopTweens`.',
    350,
  );
  const runners = Object.entries(eases).map(([name, ease], i) => {
    race.add(Label, { y: i * 50, text: name, fontSize: 28 });
    return { ease, node: race.add(Box, { x: 200, y: i * 50, width: 40, height: 40, color: '#e2b04a', corners: 20 }) };
  });
  again(race, () => {
    for (const { node, ease } of runners) void tween(node, { x: 200 }, 0).then(() => tween(node, { x: 700 }, 1000, { ease }));
  });

  const flights = space(chapter, 'BezierTween', 'From where a node stands to a point, along a curve.', 260);
  const heart = flights.add(Image, { skin: 'ic_wife_heart_png', anchorX: 0.5, anchorY: 0.5, x: 60, y: 220 });
  again(flights, () => {
    heart.set({ x: 60, y: 220 });
    void new BezierTween(heart, { x: 360, y: -200 }, { x: 660, y: 220 }).show(800);
  });

  const swings = sample(chapter, 'TweenLoopUtil', 'To and fro between two sets of values until it is stopped.');
  const beating = swings.add(Image, { skin: 'ic_wife_heart_png', anchorX: 0.5, anchorY: 0.5 });
  const beat = new TweenLoopUtil(beating, { scale: 1.3 }, { scale: 1 }, 200, 600);
  swings.add(Button, { skin: 'btn_yellow_png', label: 'start' }).onTap(() => beat.start());
  swings.add(Button, { skin: 'btn_blue_png', label: 'stop' }).onTap(() => beat.stop());

  const clocks = sample(
    chapter,
    'timer',
    'Known by owner and function: starting one again replaces it. Goes on while the page is hidden.',
  );
  const clock = clocks.add(Label, { fontSize: 40 });
  timer.every(clock, () => (clock.text = new Date().toLocaleTimeString('zh-CN')), 1000);

  const films = sample(chapter, 'FrameAnimation', 'Plays the frames of an atlas, or whole pictures one after another.').add(
    HBox,
    { space: 40 },
  );
  const pictures = ['jia', 'zai', 'zhong'].map((name) => `text_pb_${name}_png`);
  films.add(FrameAnimation, { pictures, frameTime: 300 }).play();
  // `AtlasAnimation` is the game's own: it finds an atlas by its resource key.
  for (const name of ['box_light', 'main_task_exclamation', 'light_down', 'guide_finger']) {
    films.add(AtlasAnimation, { key: `${name}_atlas` }).play();
  }

  const sparks = space(chapter, 'Particles', 'Let pictures fly from a place while they play. On a canvas, without taps.', 300);
  const emitter = sparks.add(Particles, { x: 450, y: 250 });
  emitter.effect = {
    skin: 'ic_wife_heart_png',
    width: 900,
    height: 700,
    rate: 25,
    life: [0.8, 1.6],
    angle: [-120, -60],
    speed: [150, 350],
    gravity: 200,
    scale: [0.3, 0.8],
    spin: [-90, 90],
  };
  again(sparks, () => emitter.play()).label = 'play';
  const stopBtn = again(sparks, () => emitter.stop());
  stopBtn.set({ top: 80 });
  stopBtn.label = 'stop';
}
