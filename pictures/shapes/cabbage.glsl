void shape(vec3 p) {
  dark = vec3(.66, .74, .5);
  p.yz *= turned(-.3);
  vec3 pale = mix(tone, vec3(.97, 1., .88), .6);
  put(egg(p, vec3(.6, .56, .6)), mix(tone, pale, .45), .2);
  for (float i = 0.; i < 8.; i++) {
    // Pieces of bowls, one over the other; the outer ones stand off.
    float outer = step(4., i);
    vec3 q = p;
    q.xz *= turned(i * 1.5708 + outer * .8 + .5);
    q.xy *= turned(outer > .5 ? 0. : .12);
    float r = .63 + .1 * outer;
    float ruffle = .02 * sin(q.x * 22. + i) * outer;
    float bowl = abs(egg(q - vec3(0., .05 * outer, 0.), vec3(r + .05 * outer, r - .03, r + .03 * outer)) + ruffle) - .02;
    float top = mix(.42, .14, outer);
    float outline = length(vec2(q.x * .95, (q.y - top + .62) * .95)) - .6 + ruffle;
    float ribs = max(smoothstep(.045, .02, abs(q.x)), .7 * smoothstep(.86, 1., sin((q.y - abs(q.x) * .8) * 26.)));
    float edge = smoothstep(-.06, 0., outline);
    vec3 its = mix(mix(tone * (1. - .2 * outer), pale, .3 * edge), pale, ribs * .8);
    put(max(max(bowl, outline), -q.z) * .7, its, .2);
  }
}
