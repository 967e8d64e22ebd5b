// Soft solids, drawn by the graphics unit of a browser (or its stand-in), in the light of the 3D set of signs.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { browser } from './browser.ts';

const read = (name: string) => readFileSync(new URL(`../shapes/${name}.glsl`, import.meta.url), 'utf8');

/** Runs in the page. */
function render([program, edges, tone, young]: [string, number[], number[], boolean]): string[] {
  const canvas = document.createElement('canvas');
  const gl = canvas.getContext('webgl2', { preserveDrawingBuffer: true })!;
  const drawing = gl.createProgram();
  const corners = `#version 300 es
    void main() { gl_Position = vec4(gl_VertexID == 1 ? 3 : -1, gl_VertexID == 2 ? 3 : -1, 0, 1); }`;
  for (const [kind, text] of [
    [gl.VERTEX_SHADER, corners],
    [gl.FRAGMENT_SHADER, program],
  ] as const) {
    const shader = gl.createShader(kind)!;
    gl.shaderSource(shader, text);
    gl.compileShader(shader);
    const fault = gl.getShaderInfoLog(shader);
    if (fault) throw new Error(fault);
    gl.attachShader(drawing, shader);
  }
  gl.linkProgram(drawing);
  gl.useProgram(drawing);
  gl.uniform3fv(gl.getUniformLocation(drawing, 'tone'), tone);
  gl.uniform1i(gl.getUniformLocation(drawing, 'young'), Number(young));

  const draw = (size: number, view: number[]) => {
    canvas.width = canvas.height = size;
    gl.viewport(0, 0, size, size);
    gl.uniform1f(gl.getUniformLocation(drawing, 'size'), size);
    gl.uniform3fv(gl.getUniformLocation(drawing, 'view'), view);
    gl.drawArrays(gl.TRIANGLES, 0, 3);
  };

  // First a small one, to see where the shape ends: so all fill their pictures alike.
  const [small, reach] = [128, 1.6];
  draw(small, [0, 0, reach]);
  const seen = new Uint8Array(4 * small * small);
  gl.readPixels(0, 0, small, small, gl.RGBA, gl.UNSIGNED_BYTE, seen);
  const drawn = [...Array(small * small).keys()].filter((at) => seen[4 * at + 3]);
  const extent = (place: (at: number) => number) => {
    const places = drawn.map(place);
    const [from, to] = [Math.min(...places), Math.max(...places) + 1];
    return { middle: ((from + to) / small - 1) * reach, half: ((to - from) / small) * reach };
  };
  const across = extent((at) => at % small);
  const up = extent((at) => Math.floor(at / small));

  // Drawn larger than wanted and made smaller, which smooths the edges.
  draw(1.5 * Math.max(...edges), [across.middle, up.middle, Math.max(across.half, up.half) * 1.06]);
  const pictures = edges.map((edge) => {
    const picture = document.createElement('canvas');
    picture.width = picture.height = edge;
    const pen = picture.getContext('2d')!;
    pen.imageSmoothingQuality = 'high';
    pen.drawImage(canvas, 0, 0, edge, edge);
    return picture.toDataURL('image/webp', 0.88);
  });
  gl.getExtension('WEBGL_lose_context')?.loseContext();
  return pictures;
}

export interface Solid {
  /** A file in shapes/. */
  shape: string;
  tone?: string;
  young?: boolean;
}

/** The edges of the squares that are drawn: for the app, and for the pictures that are made of it. */
const sizes = { small: 256, large: 800 };

const page = await browser.newPage();
// The compiler that runs this file names functions with a helper that a page doesn't have.
await page.evaluate('globalThis.__name = (it) => it');

// Each takes seconds to draw: it is drawn again when its shape or its light has changed.
const kept = new URL('../node_modules/.cache/solids/', import.meta.url);
mkdirSync(kept, { recursive: true });

/** The shape as a WebP picture. */
export async function drawSolid(
  { shape, tone = '#ffffff', young = false }: Solid,
  size: keyof typeof sizes = 'small',
): Promise<Buffer> {
  const program = [read('common'), read(shape), read('light')].join('\n');
  const key = createHash('sha1').update(`${program}${tone}${young}`).digest('hex');
  const fileOf = (name: string) => new URL(`${key}-${name}.webp`, kept);
  if (!existsSync(fileOf(size))) {
    const colour = [1, 3, 5].map((at) => Number.parseInt(tone.slice(at, at + 2), 16) / 255);
    const pictures = await page.evaluate(render, [program, Object.values(sizes), colour, young] as Parameters<
      typeof render
    >[0]);
    for (const [i, name] of Object.keys(sizes).entries()) {
      writeFileSync(fileOf(name), Buffer.from(pictures[i]!.split(',')[1]!, 'base64'));
    }
  }
  return readFileSync(fileOf(size));
}
