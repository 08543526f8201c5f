/*
 * Plays fingers on buttons, toggles, bars, sliders, input blockers and edit boxes, and checks the
 * events they raise and the state they leave on their nodes. `show` puts a described tree on the
 * canvas, `touch` and `tap` send events through the engine with a frame after each, and `get`
 * fetches a component by the path of its node. A fresh host is kept in a shared variable for each
 * test, because the test of the edit box gives it a text field of its own.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  at,
  BlockInput,
  Button,
  type Component,
  type ComponentClass,
  EditBox,
  engine,
  instantiate,
  Label,
  type Node,
  type NodeDesc,
  node,
  ProgressBar,
  part,
  prefab,
  Slider,
  Sprite,
  type TextFieldOptions,
  Toggle,
  ToggleGroup,
  type TouchPhase,
} from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';

const FRAME = 1 / 60;
let host: HeadlessHost;

/** Touches a point given from the window's centre, and plays one frame. */
function touch(phase: TouchPhase, x = 0, y = 0): void {
  engine.touch(phase, 1, 375 + x, 667 + y);
  engine.step(FRAME);
}

/**
 * Start and end get a frame each, so a control passes through its pressed state even in the
 * shortest tap.
 */
function tap(x = 0, y = 0): void {
  touch('start', x, y);
  touch('end', x, y);
}

function show(desc: NodeDesc): Node {
  return engine.canvas.addChild(instantiate(prefab(() => desc)));
}

/**
 * The path starts below `root`. A wrong path or a missing component makes the test fail, either
 * here or where the result is first used.
 */
function get<T extends Component>(root: Node, path: string, type: ComponentClass<T>): T {
  return root.getChildByPath(path)!.getComponent(type)!;
}

beforeEach(() => {
  engine.reset();
  host = new HeadlessHost();
  engine.start(host);
});

describe('Button', () => {
  // The icon has a sprite of its own, so a test can see whether a look set on the button also
  // reaches the nodes below it.
  const button = (fields = {}) =>
    show(node('btn', { w: 100, h: 100 }, part(Button, fields), node('icon', {}, part(Sprite))));

  it('clicks when a touch begins and ends on it, not when it ends elsewhere', () => {
    const clicked = vi.fn();
    const owner = button();
    owner.on('click', clicked);
    tap();
    // The listener receives the button component and nothing else; comparing the whole list of
    // calls also proves that there was one click.
    expect(clicked.mock.calls).toEqual([[owner.getComponent(Button)]]);
    touch('start');
    // The button reaches 50 from the centre, so 200 is well outside, and the lift there must not
    // count as a click.
    touch('move', 200);
    touch('end', 200);
    expect(clicked).toHaveBeenCalledTimes(1);
  });

  it('raises no click while it is disabled, but the touch listeners on its node run', () => {
    const clicked = vi.fn();
    const touched = vi.fn();
    const owner = button({ interactable: false, disabledGrey: true });
    owner.on('click', clicked);
    owner.on('touchend', touched);
    tap();
    expect(clicked).not.toHaveBeenCalled();
    expect(touched).toHaveBeenCalledTimes(1);
    expect(get(owner, 'icon', Sprite).grey).toBe(true);
    owner.getComponent(Button)!.interactable = true;
    expect(get(owner, 'icon', Sprite).grey).toBe(false);
  });

  it('breathes, and comes to rest where it was, whatever happens to it on the way', () => {
    const owner = button({ breath: 0.1, transition: 'press' });
    for (let i = 0; i < 20; i++) {
      // The wait grows by 7 frames with each round, so the taps meet the breathing at ever
      // different moments.
      for (let frame = 0; frame < 7 * i; frame++) engine.step(1 / 60);
      tap();
      if (i % 3 === 0) owner.x += 5;
    }
    // Makes sure that the button is caught in the middle of a breath when it is disabled. Seven of
    // the 20 rounds moved it by 5, so it must rest at exactly 35, with no remainder of scale or
    // press.
    expect(owner.scaleX).toBeGreaterThan(1);
    owner.getComponent(Button)!.enabled = false;
    expect([owner.x, owner.y, owner.scaleX, owner.scaleY]).toEqual([35, 0, 1, 1]);
  });

  it('survives the removal of all earlier listeners of its node', () => {
    const clicked = vi.fn();
    const owner = button();
    // Removes whatever was registered on the node by then. The button must still notice touches,
    // and a click listener added later must still be called.
    for (const type of ['touchstart', 'touchend', 'click']) owner.off(type);
    owner.on('click', clicked);
    tap();
    expect(clicked).toHaveBeenCalledTimes(1);
  });

  it('can be subclassed around its touch hooks', () => {
    // The click comes from the inherited hook, so returning before `super` swallows it. The first
    // tap sets the lock and passes, the second stops at the lock.
    class Locking extends Button {
      locked = false;
      protected override onTouchEnded(event: Parameters<Button['onTouchEnded']>[0]): void {
        if (this.locked) return;
        this.locked = true;
        super.onTouchEnded(event);
      }
    }
    const clicked = vi.fn();
    const owner = show(node('btn', { w: 100, h: 100 }, part(Locking)));
    owner.on('click', clicked);
    tap();
    tap();
    expect(clicked).toHaveBeenCalledTimes(1);
  });

  it.each(['scale', 'press'] as const)(
    'gives way while pressed (%s) and ends exactly where it was',
    async (transition) => {
      const owner = button({ transition });
      touch('start');
      // One look shrinks the button to 0.94, the other lowers it by 6; neither touches what the
      // other one changes.
      expect([owner.y, owner.scale]).toEqual(transition === 'scale' ? [0, 0.94] : [-6, 1]);
      // Meanwhile the game moves it.
      owner.y = 50;
      owner.x = 10;
      touch('end');
      await runHeadless(0.2);
      // The position set during the press is the new place of rest. An animation that returned to
      // the values remembered at the start would end at 0, and one that added the 6 back would
      // miss 50.
      expect(owner).toMatchObject({ x: 10, y: 50, scale: 1 });
    },
  );

  it('is at rest at once when the engine is paused or the button hides', () => {
    const owner = button();
    // No animation can run while the engine is paused, so the release has to restore the scale at
    // once instead of over time.
    engine.pause();
    tap();
    expect(owner.scale).toBe(1);
    engine.resume();
    touch('start');
    owner.active = false;
    expect(owner.scale).toBe(1);
  });
});

describe('Toggle', () => {
  // Tabs are 90 wide and stand 100 apart, so a tap at 0 hits `b` and neither neighbour.
  const tab = (name: string, x: number, isChecked = false) =>
    node(name, { x, w: 90, h: 90 }, part(Toggle, { isChecked, checkMark: at('mark') }), node('mark'));
  const tabs = () =>
    show(node('tabs', { w: 300, h: 100 }, part(ToggleGroup), tab('a', -100, true), tab('b', 0), tab('c', 100)));

  it('keeps one of a group checked, shows its mark and tells of every change, by tap or by code', () => {
    const root = tabs();
    const changes: string[] = [];
    for (const child of root.children)
      child.on('toggle', (t: Toggle) => changes.push(`${t.node.name}${t.isChecked ? '+' : '-'}`));
    tap(0);
    tap(0);
    get(root, 'c', Toggle).isChecked = true;
    // The second tap on `b` changes nothing, as a group does not let its checked toggle be
    // switched off by a tap. In each switch the old toggle reports before the new one.
    expect(changes).toEqual(['a-', 'b+', 'b-', 'c+']);
    expect(root.children.map((child) => child.getChildByName('mark')!.active)).toEqual([false, false, true]);
  });

  it('lets a listener switch back to the previous one', () => {
    const root = tabs();
    const a = get(root, 'a', Toggle);
    const b = get(root, 'b', Toggle);
    // Checking `a` in here unchecks `b`, which calls this listener again while the first call is
    // still running. The test of `isChecked` ends that chain.
    b.node.on('toggle', () => {
      if (b.isChecked) a.isChecked = true;
    });
    tap(0);
    expect([a.isChecked, b.isChecked]).toEqual([true, false]);
  });

  it('stands alone as a switch', () => {
    const toggle = show(node('a', { w: 90, h: 90 }, part(Toggle))).getComponent(Toggle)!;
    tap();
    expect(toggle.isChecked).toBe(true);
    tap();
    expect(toggle.isChecked).toBe(false);
  });
});

describe('ProgressBar', () => {
  // A filled bar keeps its width of 200 and changes the part that is drawn. A sliced one is drawn
  // whole and changes its width: 200 * 0.25 = 50.
  it.each([
    ['filled', 200, 0.25],
    ['sliced', 50, 1],
  ] as const)('shows a part of a %s bar, also in copies of a running one', (type, width, fillRange) => {
    const root = show(
      node(
        'root',
        {},
        part(ProgressBar, { progress: 0.25, bar: at('bar', Sprite) }),
        node('bar', { w: 200, h: 20 }, part(Sprite, { type })),
      ),
    );
    // The copy is made while the bar stands at a quarter. It must still know the full width: with
    // 50 taken for the whole, a progress of 1 would not give 200.
    for (const each of [root, root.clone()]) {
      const bar = get(each, 'bar', Sprite);
      expect([bar.node.width, bar.fillRange]).toEqual([width, fillRange]);
      // Anything above 1 counts as 1.
      each.getComponent(ProgressBar)!.progress = 2;
      expect([bar.node.width, bar.fillRange]).toEqual([200, 1]);
      each.getComponent(ProgressBar)!.progress = 0.25;
    }
  });
});

it('a slider follows the finger and reports it; setting it by code is silent', () => {
  const slid = vi.fn();
  const root = show(
    node(
      's',
      { w: 200, h: 40 },
      part(Slider, { handle: at('handle'), fill: at('fill', Sprite) }),
      node('handle', { w: 40, h: 40 }),
      node('fill', { w: 200, h: 20 }, part(Sprite, { type: 'filled' })),
    ),
  );
  const slider = root.getComponent(Slider)!;
  root.on('slide', () => slid(slider.progress));
  slider.progress = 0.25;
  // The track runs from -100 to 100, so a quarter puts the handle at -100 + 0.25 * 200 = -50. This
  // change is missing from the calls checked at the end, as code set it.
  expect([root.getChildByName('handle')!.x, get(root, 'fill', Sprite).fillRange]).toEqual([-50, 0.25]);
  touch('start', 0);
  touch('move', 50);
  touch('move', 400);
  touch('end', 400);
  // By the half of the handle that stands out.
  touch('start', 110);
  // The handle stands at 100 and reaches to 120, so a touch at 110 takes hold of it outside the
  // track. The finger's own place counts, not its distance from the handle's centre: 60 gives 160
  // / 200 = 0.8.
  touch('move', 60);
  touch('end', 60);
  expect(slid.mock.calls).toEqual([[0.5], [0.75], [1], [0.8]]);
});

// `cover` comes after `below` among the children and therefore lies above it.
it('BlockInput keeps touches from what lies below and from ancestors, as long as it is enabled', () => {
  const below = vi.fn();
  const root = show(
    node(
      'root',
      { w: 400, h: 400 },
      node('below', { w: 100, h: 100 }),
      node('cover', { w: 400, h: 400 }, part(BlockInput)),
    ),
  );
  root.on('touchend', below);
  root.getChildByName('below')!.on('touchend', below);
  tap();
  expect(below).not.toHaveBeenCalled();
  root.getChildByName('cover')!.getComponent(BlockInput)!.enabled = false;
  tap();
  // Two calls from one tap: the node itself hears it, and then it rises to root.
  expect(below).toHaveBeenCalledTimes(2);
});

describe('EditBox', () => {
  it("edits in the host's field; a listener may correct the text", () => {
    let field: TextFieldOptions | null = null;
    const setText = vi.fn();
    // Stands in for the text field of a platform. The options are kept so that the test can type
    // and finish through their callbacks, just as a host would.
    Object.assign(host, {
      editText: (options: TextFieldOptions) => {
        field = options;
        return { setText, close: () => options.onDone(options.text, false) };
      },
    });
    const root = show(
      node(
        'box',
        { w: 200, h: 50 },
        part(EditBox, {
          text: '1',
          placeholder: 'level',
          textLabel: at('text', Label),
          placeholderLabel: at('hint', Label),
        }),
        node('text', {}, part(Label)),
        node('hint', {}, part(Label)),
      ),
    );
    const box = root.getComponent(EditBox)!;
    const events: string[] = [];
    for (const type of ['editing-began', 'text-changed', 'editing-return', 'editing-ended'])
      root.on(type, () => events.push(type));
    // Writes to the text from within its own event: 123 becomes 12. The correction must also go
    // back to the open field through `setText`, and it must not raise a second `text-changed`.
    root.on('text-changed', () => {
      box.text = String(Math.min(Number(box.text), 12));
    });
    tap();
    field!.onChange('123');
    expect(box.text).toBe('12');
    expect(setText).toHaveBeenLastCalledWith('12');
    // `true` says that the return key ended the editing, which adds `editing-return` before
    // `editing-ended`.
    field!.onDone('12', true);
    expect(events).toEqual(['editing-began', 'text-changed', 'editing-return', 'editing-ended']);
    expect(get(root, 'text', Label).text).toBe('12');
    // An empty text hides its label and shows the placeholder, also when code sets it.
    box.text = '';
    expect([get(root, 'text', Label).node.active, get(root, 'hint', Label).node.active]).toEqual([false, true]);
  });
});
