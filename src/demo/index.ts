/*
 * Draws a fixed showcase on the engine's canvas: a painted background, a panel with texts and a
 * counting button, a masked row of icons and a crowd of animated figures. startDemo first loads
 * two bundles and the puppets; only then does show build everything in one go, taking its pictures
 * from the loaded kit.
 */
import {
  assets,
  type Bundle,
  Button,
  engine,
  Graphics,
  Label,
  Mask,
  Node,
  Particles,
  RichText,
  Skeleton,
  SkeletonData,
  Sprite,
  SpriteFrame,
  tween,
} from '@/engine';

const FIGURES = 12;

/** Shows that the ground stands: figures, pictures, texts and buttons of the built content. */
export function startDemo(): void {
  assets.loadBundle('interface', (_, kit) => {
    assets.loadBundle('TroopAni', (_error, troop) => {
      // Preloading comes first because show() takes its frames with a plain get() that has no
      // callback.
      kit?.preload(null, () =>
        troop?.loadDir('TimeLine1', SkeletonData, (_failed, puppets) => show(kit, puppets ?? [])),
      );
    });
  });
}

function show(kit: Bundle, puppets: SkeletonData[]): void {
  const { canvas, view } = engine;
  const frame = (path: string) => kit.get(path, SpriteFrame);
  const picture = (parent: Node, path: string, x: number, y: number, width = 0, height = 0): Node => {
    const node = parent.addChild(new Node(path));
    node.setPosition(x, y);
    const sprite = node.addComponent(Sprite);
    sprite.frame = frame(path);
    // Without a width the sprite keeps its default size mode; with one it is stretched as a sliced
    // picture to the given size.
    if (width) {
      sprite.sizeMode = 'custom';
      sprite.type = 'sliced';
      node.setSize(width, height);
    }
    return node;
  };
  const text = (parent: Node, words: string, x: number, y: number, size: number, outlined = true): Label => {
    const node = parent.addChild(new Node('text'));
    node.setPosition(x, y);
    const label = node.addComponent(Label);
    Object.assign(label, { text: words, size, color: outlined ? 0xffffff : 0x3a2618 });
    Object.assign(label, { outline: outlined ? 0x3a2618 : null, shadow: outlined });
    return label;
  };

  const sky = canvas.addChild(new Node('ground')).addComponent(Graphics);
  sky.rect(-375, -view.height / 2, 750, view.height).fill(0x9fe3ff);
  // Fills from the lower edge up to y = -300: a view 1334 high gives a strip of 667 - 300 = 367.
  sky.rect(-375, -view.height / 2, 750, view.height / 2 - 300).fill(0x8fd14f);
  sky.circle(-230, 420, 70).fill(0xffe27a).stroke(0xffffff, 6, 0.5);
  sky.roundRect(-375, -620, 750, 160, 40).fill(0xe3c489).stroke(0x6bb53a, 8);

  const panel = picture(canvas, 'panel/frame', 0, 130, 640, 560);
  text(panel, 'Gear Ages 1234', 0, 210, 56);
  const rich = panel.addChild(new Node('rich')).addComponent(RichText);
  Object.assign(rich, { size: 32, color: 0x3a2618, maxWidth: 540, align: 'center' });
  rich.text =
    "<color=#3f9a1f>Evolve</c> your people <img src='interface:icon/coin'/> 500<br/>进化你的<color=#c9302b>部落</color><br/>" +
    '進化你的部落<br/>部族を<outline color=#3a2618 width=3><color=#ffffff>進化</color></outline>させよう';
  rich.node.setPosition(0, 60);
  const count = text(panel, '0', 0, -80, 44);
  count.digits = true;
  const button = picture(panel, 'button/green-104', 0, -190, 280, 104);
  text(button, 'Fight', 0, 4, 44);
  button.addComponent(Button);
  button.on('click', () => {
    count.text = String(Number(count.text) + 1);
    // sparks is declared further down; that works because the handler first runs on a click, after
    // show() has ended.
    sparks.restart();
  });
  const sparks = count.node.addChild(new Node('sparks')).addComponent(Particles);
  Object.assign(sparks, {
    frame: frame('icon/star'),
    burst: 20,
    rate: 0,
    speed: [100, 400],
    gravity: { x: 0, y: -500 },
  });
  Object.assign(sparks, { scale: [0.6, 0.1], spin: [-360, 360], autoPlay: false });

  const window = canvas.addChild(new Node('window'));
  window.setPosition(0, -230);
  window.setSize(500, 90);
  window.addComponent(Mask);
  for (let i = -4; i < 5; i++) picture(window, 'icon/gem', i * 90, 0);
  tween(window.children[0]!).by(2, { angle: 360 }).start();

  for (let i = 0; i < FIGURES; i++) {
    const own = i % 2 === 0;
    const place = canvas.addChild(new Node(`figure${i}`));
    // Even figures go left and odd ones right, further out each time: figure 0 stands at x = -60,
    // 1 at 84, 11 at 324.
    place.setPosition((own ? -1 : 1) * (60 + i * 24), -500 - (i % 4) * 28);
    place.setScale(own ? 0.62 : -0.62, 0.62);
    // Lower rows count as nearer and are drawn over the ones behind.
    place.zIndex = i % 4;
    picture(place, own ? 'effect/disc-own' : 'effect/disc-foe', 0, 0);
    const puppet = place.addChild(new Node('puppet')).addComponent(Skeleton);
    // Steps of five mix the kinds: with 12 puppets the first figures take 0, 5, 10 and 3. An empty
    // list makes the index NaN, hence null.
    puppet.data = puppets[(i * 5) % puppets.length] ?? null;
    puppet.skin = own ? 'own' : 'enemy';
    puppet.setAnimation(0, ['move', 'attack', 'idle'][i % 3]!, true);
  }
}
