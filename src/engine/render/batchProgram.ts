import { GlProgram } from 'pixi.js';

/** Pictures that one draw call can read; every device has at least 16 units, few shaders like to choose among more. */
export const TEXTURES = 8;
/** Clip rectangles that one draw call knows. */
export const CLIPS = 32;
/** Added to the number of the picture: draw it without colours. */
export const GREY = 256;

const vertex = `#version 300 es
in vec2 aPosition;
in vec2 aUV;
in vec4 aColor;
in vec2 aPick;
uniform vec4 uView;
uniform vec4 uClips[${CLIPS}];
out vec2 vUV;
out vec2 vPlace;
out vec4 vColor;
flat out vec4 vClip;
flat out int vTexture;
flat out float vGrey;
void main() {
  vUV = aUV;
  vPlace = aPosition;
  vColor = aColor;
  vTexture = int(aPick.x) & ${GREY - 1};
  vGrey = aPick.x < ${GREY}.0 ? 0.0 : 1.0;
  vClip = uClips[int(aPick.y)];
  gl_Position = vec4(aPosition * uView.xy + uView.zw, 0.0, 1.0);
}`;

const pick = Array.from(
  { length: TEXTURES },
  (_, i) => `${i ? 'else ' : ''}if (vTexture == ${i}) color = texture(uTextures[${i}], vUV, SHARPER);`,
);

const fragment = `#version 300 es
in vec2 vUV;
in vec2 vPlace;
in vec4 vColor;
flat in vec4 vClip;
flat in int vTexture;
flat in float vGrey;
uniform sampler2D uTextures[${TEXTURES}];
out vec4 finalColor;
// Rather the larger one of two copies of a picture.
const float SHARPER = -0.5;
void main() {
  vec4 color = vec4(0.0);
  ${pick.join('\n  ')}
  color.rgb = mix(color.rgb, vec3(dot(color.rgb, vec3(0.3, 0.59, 0.11))), vGrey);
  vec2 inside = step(vClip.xy, vPlace) * (1.0 - step(vClip.zw, vPlace));
  finalColor = color * vColor * inside.x * inside.y;
}`;

export const batchProgram = (): GlProgram =>
  new GlProgram({ vertex, fragment, name: 'batch', preferredFragmentPrecision: 'highp' });
