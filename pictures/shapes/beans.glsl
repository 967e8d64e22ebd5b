void bean(vec3 p, float turn) {
  p.xy *= turned(turn);
  p.y += .2;
  // A pale bean has a black eye around its scar.
  float pale = step(.8, tone.g), scar = length(vec2(p.x * .6, p.y - .05));
  vec3 its = mix(tone, vec3(.16, .1, .12), pale * smoothstep(.125, .1, length(vec2(p.x * .7, p.y - .02))));
  put(bow(p, .25, .8, .235, .21), mix(vec3(.97, .9, .78), its, smoothstep(.03, .045, scar)), mix(1.3, .5, pale));
}

void shape(vec3 p) {
  bean(p - vec3(-.3, .38, 0.), -.5);
  bean(p - vec3(.4, .3, -.1), .7);
  bean(p - vec3(-.36, -.28, .1), 2.5);
  bean(p - vec3(.26, -.36, .2), .1);
}
