#version 300 es
// Draws soft solids in the light of the 3D set. A shape says with put() and melt() what is where, in about
// -1 to 1; x runs to the right, y up, z to the viewer.
precision highp float;

uniform float size;
/** The middle of what is seen, and how far it reaches. */
uniform vec3 view;
/** The colour of a shape that comes in several. */
uniform vec3 tone;
/** Several small ones in place of large ones. */
uniform bool young;
out vec4 pixel;

float near;
vec3 colour;
float shine;
/** What the light leaves of each colour in the dark. */
vec3 dark;

const vec3 green = vec3(.46, .75, .16);
const vec3 deepGreen = vec3(.2, .56, .2);

void put(float away, vec3 its, float gloss) {
  if (away >= near) return;
  near = away;
  colour = its;
  shine = gloss;
}

/** Grows together with what is there. */
void melt(float away, vec3 its, float seam) {
  float share = clamp(.5 + .5 * (near - away) / seam, 0., 1.);
  near = mix(near, away, share) - seam * share * (1. - share);
  colour = mix(colour, its, share);
}

mat2 turned(float angle) {
  return mat2(cos(angle), -sin(angle), sin(angle), cos(angle));
}

float either(float a, float b, float seam) {
  float share = clamp(.5 + .5 * (b - a) / seam, 0., 1.);
  return mix(b, a, share) - seam * share * (1. - share);
}

float egg(vec3 p, vec3 radii) {
  float k = length(p / radii);
  return k * (k - 1.) / max(length(p / (radii * radii)), .001);
}

float rod(vec3 p, vec3 from, vec3 to, float thick, float thin) {
  vec3 way = to - from;
  float along = clamp(dot(p - from, way) / dot(way, way), 0., 1.);
  return length(p - from - way * along) - mix(thick, thin, along);
}

float block(vec3 p, vec3 half_, float round_) {
  vec3 q = abs(p) - half_ + round_;
  return length(max(q, 0.)) + min(max(q.x, max(q.y, q.z)), 0.) - round_;
}

/** A flat outline made thick. */
float slab(float outline, float z, float thick) {
  vec2 q = vec2(outline, abs(z) - thick) + .02;
  return min(max(q.x, q.y), 0.) + length(max(q, 0.)) - .02;
}

/** The outline of a leaf with two points, half as long and wide as it is. */
float pointed(vec2 p, float long_, float wide) {
  p = abs(p);
  float r = (long_ * long_ + wide * wide) / (2. * wide), d = r - wide;
  return (p.y - long_) * d > p.x * long_ ? length(p - vec2(0., long_)) : length(p + vec2(d, 0.)) - r;
}

/** A bow in the picture's plane that opens downwards: its ends are `reach` to each side of the top. */
float bow(vec3 p, float radius, float reach, float thick, float thin) {
  float at = clamp(atan(p.x, p.y), -reach, reach);
  return length(p - radius * vec3(sin(at), cos(at), 0.)) - mix(thick, thin, pow(abs(at) / reach, 3.));
}

/** Grows upwards from its foot, then turns to the right and leans towards the viewer. */
void leaf(vec3 p, vec3 foot, float turn, float lean, float length_, float width, vec3 its) {
  p -= foot;
  p.xy *= turned(turn);
  p.yz *= turned(-lean);
  float along = p.y / length_;
  p.z += .5 * p.x * p.x / width - .12 * along * along * length_;
  float outline = pointed(vec2(p.x / (1.2 - .4 * clamp(along, 0., 1.)), p.y - length_ / 2.), length_ / 2., width);
  float vein = smoothstep(.022, .008, abs(p.x));
  vein = max(vein, .55 * smoothstep(.75, 1., sin((p.y - abs(p.x) * .9) * 48. / length_ * .8)));
  put(slab(outline, p.z, .028) * .75, mix(its, its * 1.2 + .06, vein * .7), .25);
}

/** The short stem of a fruit, with a leaf to the right. */
void stem(vec3 p, float top, float leaf_) {
  melt(rod(p, vec3(0., top - .06, 0.), vec3(.04, top + .15, 0.), .035, .04), vec3(.48, .36, .2), .04);
  if (leaf_ > 0.) leaf(p, vec3(.03, top + .06, 0.), 1.15, .15, leaf_, leaf_ * .24, green);
}

/** Turns the cut face of a half towards the viewer. */
vec3 facing(vec3 p, vec3 at) {
  p -= at;
  p.xz *= turned(.28);
  p.yz *= turned(-.25);
  return p;
}
