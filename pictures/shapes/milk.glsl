float bottle(vec3 p) {
  return either(block(p + vec3(0., .28, 0.), vec3(.36, .52, .36), .2), rod(p, vec3(0., .1, 0.), vec3(0., .72, 0.), .2, .16), .22);
}

void shape(vec3 p) {
  dark = vec3(.62, .7, .84);
  p.yz *= turned(-.15);
  p.y += .05;
  vec3 milk = vec3(1., .99, .96), glass = vec3(.7, .85, .95);
  // The glass is seen above the milk, and as a rim around it: on a white page nothing else holds the bottle together.
  float rim = smoothstep(-.12, -.01, bottle(vec3(p.xy, 0.)));
  put(bottle(p), mix(milk, glass, max(rim, smoothstep(.44, .46, p.y))), 1.4);
  put(slab(length(p.xz) - .2, p.y - .84, .07), vec3(.16, .52, .9), .6);
  vec3 q = p - vec3(0., -.3, .36);
  if (q.z > -.1) {
    float drop_ = either(length(q.xy + vec2(0., .06)) - .13, length(q.xy - vec2(0., .14)) - .015, .2);
    if (near < .02 && drop_ < 0.) colour = vec3(.3, .64, .95);
  }
}
