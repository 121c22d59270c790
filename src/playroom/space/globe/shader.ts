/** Paints globes with the phone's graphics chip: every pixel finds its own place in the picture of the ground. */
import type { GlobeLook } from './globe';
import type { Picture, Texture } from './textures';

const vertexShader = `
attribute vec2 corner;
varying vec2 at;
void main() {
  at = corner;
  gl_Position = vec4(corner, 0.0, 1.0);
}`;

const fragmentShader = `
#ifdef GL_FRAGMENT_PRECISION_HIGH
precision highp float;
#else
precision mediump float;
#endif
varying vec2 at;
uniform sampler2D sketch, picture;
uniform float radius, turned, gas;
uniform vec2 tilt, roll;
const vec3 sun = vec3(-0.5507, 0.4205, 0.7209);

void main() {
  float far = length(at);
  float opacity = clamp((1.0 - far) * radius * 1.2 + 0.3, 0.0, 1.0);
  vec2 p = at / max(1.0, far);
  float near = sqrt(max(0.0, 1.0 - dot(p, p)));
  vec2 up = vec2(p.x * roll.x - p.y * roll.y, p.x * roll.y + p.y * roll.x);
  float north = up.y * tilt.x + near * tilt.y;
  float depth = near * tilt.x - up.y * tilt.y;
  vec2 ground = vec2(atan(up.x, depth) / 6.2831853 + 0.5 + turned, 0.5 - asin(clamp(north, -1.0, 1.0)) / 3.1415927);
  vec4 sharp = texture2D(picture, ground);
  vec3 colour = sharp.rgb + texture2D(sketch, ground).rgb * (1.0 - sharp.a);
  float light = 0.4 + 0.72 * pow(max(0.0, dot(vec3(p, near), sun)), 0.85);
  light *= mix(1.0, 0.78 + 0.22 * pow(near, 0.35), gas);
  gl_FragColor = vec4(min(colour * light, 1.0), 1.0) * opacity;
}`;

function build(gl: WebGLRenderingContext) {
  const program = gl.createProgram()!;
  for (const [kind, text] of [[gl.VERTEX_SHADER, vertexShader], [gl.FRAGMENT_SHADER, fragmentShader]] as const) {
    const shader = gl.createShader(kind)!;
    gl.shaderSource(shader, text);
    gl.compileShader(shader);
    gl.attachShader(program, shader);
  }
  gl.bindAttribLocation(program, 0, 'corner');
  gl.linkProgram(program);
  if (!gl.getProgramParameter(program, gl.LINK_STATUS)) return undefined;
  gl.useProgram(program);
  gl.bindBuffer(gl.ARRAY_BUFFER, gl.createBuffer());
  gl.bufferData(gl.ARRAY_BUFFER, new Float32Array([-1, -1, 1, -1, -1, 1, 1, 1]), gl.STATIC_DRAW);
  gl.enableVertexAttribArray(0);
  gl.vertexAttribPointer(0, 2, gl.FLOAT, false, 0, 0);
  const place = (name: string) => gl.getUniformLocation(program, name);
  gl.uniform1i(place('sketch'), 1);
  const uniforms = { radius: place('radius'), turned: place('turned'), gas: place('gas'), tilt: place('tilt'), roll: place('roll') };
  return { uniforms, held: new Map<Picture, { texture: WebGLTexture; painted: number }>() };
}

export interface Painted {
  image: CanvasImageSource;
  /** The globe fills a square of the image. */
  x: number;
  y: number;
  size: number;
}

/** Larger globes are stretched: the ground has no more detail than this. */
export const largestGlobe = 512;

/** Without such a chip, or while the phone has taken it away, painting gives nothing. */
export function createShader() {
  const image = document.createElement('canvas');
  // One size for all: changing it costs time, and some browsers then go on to show a part only.
  image.width = image.height = largestGlobe;
  const gl = image.getContext('webgl', { alpha: true, depth: false, antialias: false });
  if (!gl) return undefined;
  let built = build(gl);
  image.addEventListener('webglcontextlost', (event) => {
    event.preventDefault();
    built = undefined;
  });
  image.addEventListener('webglcontextrestored', () => (built = build(gl)));

  /** Hands over the rows that have been painted since the last time. */
  function hold(picture: Picture, { held }: NonNullable<typeof built>) {
    const { width, height, pixels, painted } = picture;
    let mine = held.get(picture);
    if (!mine) {
      held.set(picture, (mine = { texture: gl!.createTexture()!, painted: -1 }));
      gl!.bindTexture(gl!.TEXTURE_2D, mine.texture);
      gl!.texParameteri(gl!.TEXTURE_2D, gl!.TEXTURE_WRAP_T, gl!.CLAMP_TO_EDGE);
      gl!.texImage2D(gl!.TEXTURE_2D, 0, gl!.RGBA, width, height, 0, gl!.RGBA, gl!.UNSIGNED_BYTE, pixels);
    } else {
      gl!.bindTexture(gl!.TEXTURE_2D, mine.texture);
      if (mine.painted === painted) return;
      const [from, to] = [Math.floor(mine.painted / width), Math.ceil(painted / width)];
      gl!.texSubImage2D(gl!.TEXTURE_2D, 0, 0, from, width, to - from, gl!.RGBA, gl!.UNSIGNED_BYTE, pixels.subarray(4 * width * from, 4 * width * to));
    }
    mine.painted = painted;
    gl!.generateMipmap(gl!.TEXTURE_2D);
  }

  return (texture: Texture, { rotation, tilt, roll = 0, gas }: GlobeLook, size: number): Painted | undefined => {
    if (!built) return undefined;
    gl.activeTexture(gl.TEXTURE1);
    hold(texture.sketch, built);
    gl.activeTexture(gl.TEXTURE0);
    hold(texture.picture, built);
    // Small globes take an average of the ground; on large ones that would show as a seam behind the pole.
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MIN_FILTER, size < 256 ? gl.LINEAR_MIPMAP_LINEAR : gl.LINEAR);
    const { uniforms } = built;
    gl.uniform1f(uniforms.radius, size / 2);
    gl.uniform1f(uniforms.turned, (rotation / (2 * Math.PI)) % 1);
    gl.uniform1f(uniforms.gas, gas ? 1 : 0);
    gl.uniform2f(uniforms.tilt, Math.cos(tilt), Math.sin(tilt));
    gl.uniform2f(uniforms.roll, Math.cos(roll), Math.sin(roll));
    gl.viewport(0, 0, size, size);
    // A larger globe may have been here: its edge would show beside this one.
    gl.clear(gl.COLOR_BUFFER_BIT);
    gl.drawArrays(gl.TRIANGLE_STRIP, 0, 4);
    return { image, x: 0, y: largestGlobe - size, size };
  };
}
