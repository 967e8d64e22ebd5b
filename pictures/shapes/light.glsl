float map(vec3 p) {
  near = 9.;
  colour = vec3(1.);
  shine = .3;
  dark = vec3(.72, .56, .74);
  shape(p);
  return near;
}

void main() {
  vec3 p = vec3((gl_FragCoord.xy / size * 2. - 1.) * view.z + view.xy, 1.6);
  float away = 1.;
  for (int i = 0; i < 120 && p.z > -1.6; i++) {
    away = map(p);
    if (away < .0015) break;
    p.z -= away * .8;
  }
  if (away > .01) {
    pixel = vec4(0.);
    return;
  }
  map(p);
  vec3 its = colour, shadow = dark;
  float gloss = shine;
  // Wide steps round off every edge.
  const vec2 e = vec2(1., -1.) * .008;
  vec3 n = normalize(e.xyy * map(p + e.xyy) + e.yyx * map(p + e.yyx) + e.yxy * map(p + e.yxy) + e.xxx * map(p + e.xxx));
  float open = 1.;
  for (float step_ = 1.; step_ < 5.; step_++) open -= max(0., step_ * .055 - map(p + n * step_ * .055)) * 1.5 / step_;
  open = clamp(open, 0., 1.);

  float lit = smoothstep(-.75, .85, dot(n, normalize(vec3(-.45, .75, .55)))) * mix(.35, 1., open);
  vec3 look = mix(its * its * shadow + its * .14, its * 1.06, lit);
  look += its * .22 * pow(1. - max(n.z, 0.), 3.) * open;
  look += gloss * .55 * pow(max(dot(n, normalize(vec3(-.4, .62, 1.))), 0.), 26.);
  pixel = vec4(min(look, 1.), 1.);
}
