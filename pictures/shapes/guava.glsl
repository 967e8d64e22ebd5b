void shape(vec3 p) {
  vec3 skin = vec3(.68, .83, .3);
  vec3 q = p - vec3(-.22, .12, -.3);
  q.xy *= turned(.2);
  float fruit = either(egg(q + vec3(0., .1, 0.), vec3(.52, .48, .52)), egg(q - vec3(0., .28, 0.), vec3(.33, .32, .33)), .2);
  put(fruit + .006 * sin(q.x * 14.) * sin(q.y * 17.), mix(skin, vec3(.9, .9, .42), smoothstep(.2, -.5, q.y)), .4);
  melt(rod(q, vec3(0., .56, 0.), vec3(.04, .74, 0.), .045, .035), vec3(.5, .42, .22), .05);
  leaf(q, vec3(.03, .66, 0.), 1.1, .2, .5, .12, deepGreen);

  q = p - vec3(.34, -.34, .3);
  q.xz *= turned(.25);
  q.yz *= turned(-.25);
  float outside = length(q) - .46, ring = length(q.xy);
  put(max(outside, q.z), outside > -.035 ? skin : mix(vec3(1., .99, .9), vec3(.98, .94, .74), smoothstep(.3, .25, ring)), .2);
  for (float i = 0.; i < 26.; i++) {
    float r = .13 + .13 * fract(sin(i * 12.9) * 43.7), a = i * 2.4;
    put(egg(q - vec3(cos(a) * r, sin(a) * r, 0.), vec3(.026, .026, .02)), vec3(.85, .7, .4), .4);
  }
}
