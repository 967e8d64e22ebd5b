void shape(vec3 p) {
  p.yz *= turned(-.25);
  p.xy *= turned(.1);
  p.y += .1;
  float body = 9.;
  for (float i = 0.; i < 4.; i++) {
    float a = i * 1.5708 + .95;
    vec3 q = p - vec3(cos(a) * .25, 0., sin(a) * .25);
    body = either(body, either(egg(q - vec3(0., .17, 0.), vec3(.37, .46, .37)), egg(q + vec3(0., .26, 0.), vec3(.28, .4, .28)), .15), .05);
  }
  float dimple = egg(p - vec3(0., .62, 0.), vec3(.24, .22, .24));
  put(-either(-body, dimple, .12), tone, 1.);
  vec3 q = p - vec3(0., .46, 0.);
  put(egg(q, vec3(.2, .06, .2)) - .015 * cos(atan(q.z, q.x) * 5.), green, .3);
  melt(rod(q, vec3(0.), vec3(.05, .3, 0.), .07, .055), green, .08);
  melt(rod(q, vec3(.05, .3, 0.), vec3(.14, .42, 0.), .055, .07), green, .04);
}
