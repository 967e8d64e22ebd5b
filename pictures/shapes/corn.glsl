void shape(vec3 p) {
  p.xy *= turned(.4);
  float a = atan(p.z, p.x) / 6.2832 * 16., row = fract(p.y * 8.5 + .5 * mod(floor(a), 2.));
  float grain = length(vec2(fract(a) - .5, row - .5));
  float cob = egg(p - vec3(0., .16, 0.), vec3(.31, .8, .31));
  put((cob + .05 * smoothstep(.2, .7, grain)) * .75, mix(vec3(1., .8, .16), vec3(.93, .56, .06), smoothstep(.35, .65, grain)), .6);
  vec3 husk = vec3(.5, .77, .26);
  leaf(p, vec3(.0, -.8, -.12), -.34, .0, 1.15, .26, husk * .85);
  leaf(p, vec3(.0, -.8, -.12), .34, .0, 1.2, .26, husk * .85);
  leaf(p, vec3(-.04, -.82, .22), -.42, .05, .98, .23, husk);
  leaf(p, vec3(.04, -.82, .28), .3, .05, .9, .24, husk * 1.05);
  put(rod(p, vec3(0., -.72, .05), vec3(0., -.98, .05), .12, .1), husk, .2);
}
