/** `--u` is one pixel of the game's 750. */
export const STYLE = `
.standin {
  position: absolute; inset: 0; z-index: 10; overflow: hidden; container-type: inline-size;
  color: #3a2618; text-align: center; user-select: none; -webkit-user-select: none; touch-action: none;
}
.standin * { box-sizing: border-box; --u: calc(100cqw / 750); }
.standin .white {
  color: #fff; -webkit-text-stroke: calc(9 * var(--u)) #3a2618; paint-order: stroke fill;
  text-shadow: 0 calc(3 * var(--u)) #3a2618;
}
.standin button {
  position: relative; min-width: calc(250 * var(--u)); height: calc(104 * var(--u)); padding: 0 calc(30 * var(--u)) calc(9 * var(--u));
  border: calc(5 * var(--u)) solid #3a2618; border-radius: calc(30 * var(--u)); background: var(--face);
  box-shadow: inset 0 calc(-9 * var(--u)) var(--lip); font: inherit; font-size: calc(38 * var(--u)); cursor: pointer;
  animation: standin-deaf .3s; /* The second tap of a double tap was meant for the game. */
}
.standin button::before {
  content: ''; position: absolute; left: 12%; right: 16%; top: calc(7 * var(--u)); height: calc(5 * var(--u));
  border-radius: calc(3 * var(--u)); background: #ffffffd9;
}
.standin button:active { transform: translateY(calc(5 * var(--u))); box-shadow: inset 0 calc(-4 * var(--u)) var(--lip); }
.standin .green { --face: #6ad13c; --lip: #3f9a1f; }
.standin .grey { --face: #a9b6c0; --lip: #75868f; }
.standin .red { --face: #ff5a4d; --lip: #c9302b; }

.standin .wheel { stroke-linejoin: round; animation: standin-turn calc(var(--teeth) * 1s) linear infinite; }
.standin .wheel.back { animation-direction: reverse; }
.standin .eyes { fill: #fff; stroke: #3a2618; stroke-width: 6; }
.standin .pupils { fill: #3a2618; }
.standin .eyes, .standin .pupils { animation: standin-blink 3.1s infinite; transform-origin: 0 -6px; }
.standin .cheek { fill: #ff5a4d; opacity: .35; }
.standin .mouth { fill: #8d2f2a; stroke: #3a2618; stroke-width: 6; stroke-linejoin: round; }
.standin .shine { fill: none; stroke: #fff; stroke-width: 8; stroke-linecap: round; opacity: .7; }
@keyframes standin-turn { to { transform: rotate(360deg); } }
@keyframes standin-blink { 0%, 94%, 100% { transform: scaleY(1); } 97% { transform: scaleY(.1); } }
@keyframes standin-pop { 0% { transform: scale(.7); opacity: 0; } 70% { transform: scale(1.05); opacity: 1; } 100% { transform: scale(1); } }
@keyframes standin-deaf { from, to { pointer-events: none; } }
@keyframes standin-fade { from { opacity: 0; } }
@keyframes standin-bob { 50% { transform: translateY(calc(-14 * var(--u))) rotate(1deg); } }

.standin.video {
  animation: standin-fade .15s;
  background: repeating-conic-gradient(from 4deg at 50% 58%, #c9f0ff 0 9.8deg, #9fe3ff 10deg 19.8deg, #c9f0ff 20deg);
}
.standin.video .hill {
  position: absolute; left: -20%; right: -20%; bottom: calc(-330 * var(--u)); height: calc(620 * var(--u));
  border: calc(6 * var(--u)) solid #3a2618; border-radius: 50%; background: #8fd14f;
  box-shadow: inset 0 calc(26 * var(--u)) #a9e06b;
}
.standin.video .friends { position: absolute; left: 8%; width: 84%; bottom: calc(150 * var(--u)); animation: standin-bob 2.4s ease-in-out infinite; overflow: visible; }
.standin .bubble {
  position: absolute; left: calc(70 * var(--u)); right: calc(70 * var(--u)); bottom: calc(850 * var(--u)); padding: calc(26 * var(--u)) calc(34 * var(--u));
  border: calc(5 * var(--u)) solid #3a2618; border-radius: calc(34 * var(--u)); background: #fffaec;
  font-size: calc(38 * var(--u)); line-height: 1.3; text-wrap: balance; white-space: pre-line; animation: standin-pop .4s .15s backwards;
}
.standin .bubble::after {
  content: ''; position: absolute; left: 36%; bottom: calc(-25 * var(--u)); width: calc(40 * var(--u)); height: calc(40 * var(--u));
  border: solid #3a2618; border-width: 0 calc(5 * var(--u)) calc(5 * var(--u)) 0; background: #fffaec;
  transform: skewX(20deg) rotate(45deg);
}
.standin .timer {
  position: absolute; left: calc(24 * var(--u)); top: calc(40 * var(--u)); height: calc(66 * var(--u)); padding: 0 calc(26 * var(--u));
  border: calc(5 * var(--u)) solid #3a2618; border-radius: calc(33 * var(--u)); background: #5b3c28; color: #fff;
  font-size: calc(30 * var(--u)); line-height: calc(54 * var(--u));
}
.standin .timer b { color: #ffd23e; font-weight: inherit; }
.standin .close {
  position: absolute; right: calc(24 * var(--u)); top: calc(24 * var(--u)); min-width: 0; width: calc(96 * var(--u)); height: calc(96 * var(--u));
  padding: 0; border-radius: 50%; font-size: calc(52 * var(--u));
}
.standin .close::before { left: 30%; right: 34%; }
.standin .close svg { display: block; width: 56%; margin: -6% auto 0; }
.standin .warning { position: absolute; right: calc(24 * var(--u)); top: calc(128 * var(--u)); font-size: calc(23 * var(--u)); }
.standin .bar {
  position: absolute; left: calc(60 * var(--u)); right: calc(60 * var(--u)); bottom: calc(60 * var(--u)); height: calc(34 * var(--u)); overflow: hidden;
  border: calc(5 * var(--u)) solid #3a2618; border-radius: calc(17 * var(--u)); background: #54392a;
}
.standin .bar i { display: block; height: 100%; background: #ffc933; box-shadow: inset 0 calc(-7 * var(--u)) #e89a12; transform-origin: left; }
.standin .done { position: absolute; left: 0; right: 0; bottom: calc(880 * var(--u)); font-size: calc(72 * var(--u)); animation: standin-pop .3s; }

.standin.box { display: grid; place-items: center; background: #1d120899; animation: standin-fade .15s; }
.standin .panel {
  position: relative; width: calc(600 * var(--u)); padding: calc(76 * var(--u)) calc(36 * var(--u)) calc(44 * var(--u)); border: calc(6 * var(--u)) solid #3a2618;
  border-radius: calc(34 * var(--u)); background: #fffaec; animation: standin-pop .28s;
  box-shadow: inset 0 calc(-10 * var(--u)) #9c6230, inset 0 0 0 calc(15 * var(--u)) #c98846, inset 0 calc(-25 * var(--u)) #c98846;
}
.standin .ribbon {
  position: absolute; left: 12%; right: 12%; top: calc(-42 * var(--u)); height: calc(84 * var(--u)); border: calc(5 * var(--u)) solid #3a2618;
  border-radius: calc(16 * var(--u)); background: #3fa7ff; box-shadow: inset 0 calc(-8 * var(--u)) #1f74c9; font-size: calc(44 * var(--u)); line-height: calc(66 * var(--u));
}
.standin.toast { pointer-events: none; display: grid; place-items: center; }
.standin .line {
  max-width: 80%; padding: calc(20 * var(--u)) calc(36 * var(--u)); border-radius: calc(26 * var(--u)); background: #1d1208cc; color: #fff;
  font-size: calc(32 * var(--u)); line-height: 1.3; text-wrap: balance; animation: standin-pop .2s;
}
.standin .keeper { display: block; width: 52%; margin: 0 auto; }
.standin .panel p { margin: calc(14 * var(--u)) calc(10 * var(--u)) calc(28 * var(--u)); font-size: calc(28 * var(--u)); line-height: 1.3; text-wrap: balance; white-space: pre-line; }
.standin .buttons { display: flex; gap: calc(16 * var(--u)); justify-content: center; }
.standin .buttons button { flex: 1; min-width: 0; padding: 0 calc(8 * var(--u)) calc(9 * var(--u)); white-space: nowrap; }
`;
