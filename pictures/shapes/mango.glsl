void fruit(vec3 p, float turn, float leaf_) {
  p.xy *= turned(turn);
  float body = either(egg(p, vec3(.47, .6, .43)), egg(p - vec3(-.14, -.3, 0.), vec3(.32, .34, .3)), .3);
  float ripe = smoothstep(.8, .95, tone.r);
  vec3 skin = mix(tone, vec3(.96, .36, .2), ripe * .8 * smoothstep(-.1, .6, p.x * .8 + p.y * .7));
  put(body, mix(skin, tone * vec3(.8, .95, .6), smoothstep(-.3, -.8, p.y) * .4), .7);
  stem(p, .58, leaf_);
}

void shape(vec3 p) {
  fruit(p - vec3(.26, .12, -.4), .5, 0.);
  fruit(p - vec3(-.2, -.1, .15), .1, .56);
}
