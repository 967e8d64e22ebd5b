void shape(vec3 p) {
  dark = vec3(.76, .74, .5);
  p.yz *= turned(-.3);
  for (float i = 0.; i < 26.; i++) {
    float r = sqrt((i + .5) / 26.), a = i * 2.4;
    vec3 q = p - vec3(cos(a) * r * .6, .34 - .62 * r * r + .1 * sin(i * 3.), sin(a) * r * .5);
    q.xy *= turned(i * 1.7);
    q.xz *= turned(sin(i) * .5);
    put(bow(q - vec3(.16, -.16, 0.), .2, 1.15, .04, .018) * .9, vec3(1., .98, .9), .4);
    put(egg(q - vec3(-.06, -.1, 0.), vec3(.085, .115, .085)), mod(i, 3.) > .5 ? vec3(.5, .68, .2) : vec3(.9, .92, .55), .5);
  }
}
