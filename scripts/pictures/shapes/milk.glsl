void shape(vec3 p) {
  p.yz *= turned(-.15);
  p.y += .05;
  vec3 milk = vec3(1., .99, .96), glass = vec3(.78, .9, .97);
  float bottle = either(block(p + vec3(0., .28, 0.), vec3(.36, .52, .36), .2), rod(p, vec3(0., .1, 0.), vec3(0., .72, 0.), .2, .16), .22);
  float line = smoothstep(.44, .46, p.y);
  // Where glass is without milk, it shows the light behind it.
  put(bottle, mix(milk, glass, line), 1.4);
  put(slab(length(p.xz) - .2, p.y - .84, .07), vec3(.16, .52, .9), .6);
  vec3 q = p - vec3(0., -.3, .36);
  if (q.z > -.1) {
    float drop_ = either(length(q.xy + vec2(0., .06)) - .13, length(q.xy - vec2(0., .14)) - .015, .2);
    if (near < .02 && drop_ < 0.) colour = vec3(.3, .64, .95);
  }
}
