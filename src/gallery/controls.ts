/*
 * Fills a chapter with the controls a player operates: buttons, tabs, choices, text fields,
 * sliders and progress bars. Each sample wires its control to a label, a view or a tween, so that
 * the effect of a callback can be seen at once. The samples are independent of each other, and
 * what they show is kept in the widgets themselves.
 */
import {
  Button,
  CheckBox,
  HBox,
  HSlider,
  Label,
  ProgressBar,
  RadioGroup,
  Tab,
  TextInput,
  VBox,
  ViewStack,
  stopTweens,
  tween,
} from '../kit/index.ts';
import { sample } from './sample.ts';

export function controls(chapter: VBox): void {
  const buttons = sample(
    chapter,
    'Button',
    'A pressable picture. Its `face` may shrink or darken under the finger while the button keeps its size for taps.',
  );
  const count = buttons.add(Label, { text: '0', fontSize: 40, width: 40 });
  // Each state is spread over the same settings, so the buttons differ in nothing else. One label
  // counts for all four, which shows whose taps get through.
  const states = { normal: {}, gray: { gray: true }, disabled: { disabled: true }, deaf: { mouseEnabled: false } };
  for (const [label, state] of Object.entries(states)) {
    const button = buttons.add(Button, { skin: 'btn_yellow_png', width: 190, label, ...state });
    const shrink = (scale: number): void => {
      // A quick release comes within the 100 ms of the shrinking. Without this line two tweens
      // would pull at the same scale.
      stopTweens(button.face);
      void tween(button.face, { scale }, 100);
    };
    button.onPress(() => shrink(0.8));
    button.onRelease(() => shrink(1));
    // The label is the counter: its text is read as a number, raised and written back.
    button.onTap(() => (count.text = Number(count.text) + 1));
  }

  const tabs = sample(chapter, 'Tab, ViewStack', 'Buttons of which one is selected, and views of which one shows.').add(VBox, {
    space: 10,
  });
  // Both are filled in the same loop below, so button n and view n belong together. The handler
  // can then pass the index on unchanged.
  const [tab, stack] = [tabs.add(Tab, { space: 5 }), tabs.add(ViewStack)];
  for (const label of ['单品限购', '优惠礼包', '特惠']) {
    tab.add(Button, { skin: 'btn_yellow_red_png', width: 225, height: 88, stateNum: 2, label });
    stack.add(Label, { text: `${label} is selected` });
  }
  tab.selectHandler = (index) => (stack.selectedIndex = index);

  const choices = sample(chapter, 'RadioGroup, CheckBox', 'A tab in a column; a button that turns round with each tap.');
  const group = choices.add(RadioGroup, { space: 10 });
  for (const label of ['指定提亲', '全服提亲']) {
    group.add(Button, { skin: 'btn_yellow_red_png', width: 250, height: 80, stateNum: 2, label });
  }
  // The box has no caption of its own, so `ariaLabel` gives it a name for assistive technology.
  const [box, heard] = [
    choices.add(CheckBox, { skin: 'btn_yellow_red_png', width: 150, height: 80, ariaLabel: 'On' }),
    choices.add(Label),
  ];
  box.onChange = (selected) => (heard.text = `onChange(${selected})`);

  const inputs = sample(
    chapter,
    'TextInput',
    'A native field. Its limits hold for what the player writes, once it is a text.',
  ).add(VBox, { space: 15 });
  // `as const` keeps 'center' a literal type rather than any string. Settings after the spread
  // win, as `height` and `align` do for the last field.
  const field = { width: 604, height: 90, skin: 'bg_create_role_input_png', align: 'center' } as const;
  inputs.add(TextInput, { ...field, prompt: '请输入姓名', promptColor: '#b98a58', maxChars: 7 });
  inputs.add(TextInput, { ...field, prompt: 'digits only', restrict: '0-9', maxChars: 10 });
  inputs.add(TextInput, { ...field, text: 'editable: false', editable: false });
  // Several lines are asked for in the constructor, so this field is made with `new` instead of
  // being passed as a class.
  inputs.add(new TextInput(true), { ...field, height: 160, align: 'left', prompt: 'several lines' });

  const sliders = sample(chapter, 'HSlider', 'Chooses a whole number. Reports each change, and when the player lets go.');
  // The label starts with the slider's minimum because the callbacks write only after the player
  // has done something.
  const [slider, chosen] = [sliders.add(HSlider, { skin: 'bg_hslider_png', min: 1, max: 20 }), sliders.add(Label, { text: '1' })];
  // The dots mark a value still on the move and the exclamation mark below a final one, so the two
  // callbacks can be told apart.
  slider.onChange = (value) => (chosen.text = `${value}...`);
  slider.onChosen = (value) => (chosen.text = `${value}!`);

  const bars = sample(chapter, 'ProgressBar', 'Filled up to `value`, which can be tweened.').add(HBox, { space: 20 });
  const bar = bars.add(ProgressBar, { skin: 'bg_level_pb_blue_png', width: 560, height: 46, sizeGrid: '0,40,0,40', value: 0.3 });
  for (const value of [0, 0.5, 1]) {
    // The value is a share from 0 to 1. From 0.3 the bar can first move either way: down to 0 or
    // up to 0.5 and 1.
    bars.add(Button, { width: 80, height: 46, color: '#bf3a2b', label: `${value}` }).onTap(() => void tween(bar, { value }, 400));
  }
}
