/** Round, with an edge in waves. */
void frill(vec3 p, float turn, float lean, float long_, float wide, vec3 its) {
  p -= vec3(0., -.72, 0.);
  p.xy *= turned(turn);
  p.yz *= turned(-lean);
  vec2 q = vec2(p.x / wide, p.y / long_ * 2. - 1.1);
  q.x /= mix(.5, 1., smoothstep(-1., .1, q.y));
  float r = length(q), a = atan(q.x, q.y), edge = smoothstep(.35, 1., r);
  float wave = sin(a * 10. + turn * 7.);
  p.z += .1 * edge * wave + .25 * p.x * p.x / wide - .2 * q.y * q.y * step(0., q.y);
  float outline = (r - 1. - .05 * wave) * wide * .7;
  float rib = smoothstep(.09, .03, abs(p.x) / (1.3 - p.y / long_)) + .35 * smoothstep(.7, 1., sin((p.y - abs(p.x) * 1.2) * 20.));
  vec3 pale = vec3(.95, .99, .74);
  its = mix(mix(its, pale, .55 * smoothstep(.2, -1., q.y)), its * 1.12, edge * .6);
  put(slab(outline, p.z, .035) * .55, mix(its, pale, min(1., rib) * .6 * (1. - edge * .7)), .2);
}

void shape(vec3 p) {
  dark = vec3(.6, .72, .4);
  frill(p - vec3(0., 0., -.3), 0., .0, 1.6, .62, tone * .72);
  frill(p - vec3(0., 0., -.2), -.62, .0, 1.4, .56, tone * .8);
  frill(p - vec3(0., 0., -.2), .62, .0, 1.4, .56, tone * .8);
  frill(p - vec3(0., 0., .05), -.3, .1, 1.2, .52, tone * .95);
  frill(p - vec3(0., 0., .12), .34, .1, 1.15, .52, tone);
  frill(p - vec3(0., 0., .3), 0., .14, .9, .46, tone * 1.08);
}
