void shape(vec3 p) {
  dark = vec3(.74, .6, .36);
  p.y += .02;
  p.yz *= turned(-.35);
  vec3 cream = vec3(1., .96, .85);
  put(egg(p, vec3(.55, .42, .5)), cream, 0.);
  for (float i = 0.; i < 56.; i++) {
    float y = 1. - i / 56. * 1.1, r = sqrt(1. - y * y), a = i * 2.4;
    vec3 c = vec3(cos(a) * r * .6, y * .47, sin(a) * r * .55);
    melt(length(p - c) - .125 - .02 * sin(i * 5.), cream, .012);
  }
  near -= .009 * sin(p.x * 42.) * sin(p.y * 42.) * sin(p.z * 42.);
  for (float i = 0.; i < 9.; i++) {
    float a = i * .698 + .35;
    vec3 q = p;
    q.xz *= turned(a);
    // Each leaf is a piece of a bowl around the head.
    float bowl = abs(egg(q - vec3(0., .12, 0.), vec3(.74, .72, .7))) - .025;
    float top = -.02 + .1 * sin(i * 3.);
    float outline = length(vec2(q.x * 1.25, (q.y - top + .42) * .8)) - .4;
    float leaf_ = max(max(bowl, outline), -q.z);
    vec3 its = mix(vec3(.87, .95, .66), mod(i, 2.) > .5 ? green : green * .85, smoothstep(.0, .07, abs(q.x) + .02 * q.y));
    put(leaf_ * .7, its, .2);
  }
}
