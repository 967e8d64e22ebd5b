void shape(vec3 p) {
  p.yz *= turned(-.25);
  vec3 honey = vec3(.96, .6, .1);
  put(either(block(p + vec3(0., .16, 0.), vec3(.54, .5, .54), .26), rod(p, vec3(0., .1, 0.), vec3(0., .16, 0.), .34, .34), .1), mix(vec3(.86, .42, .05), honey, smoothstep(-.6, .3, p.y)), 1.4);
  put(slab(length(p.xz) - .44, p.y - .5, .11) + .006 * cos(atan(p.z, p.x) * 40.), vec3(.93, .76, .45), .3);
  // The label: a comb of three cells.
  if (p.z > 0. && near < .02 && p.y < .3) {
    float label = length(max(abs(p.xy + vec2(0., .16)) - vec2(.2, .16), 0.)) - .08;
    if (label < 0.) {
      colour = vec3(1., .97, .88);
      shine = .2;
      for (float i = 0.; i < 3.; i++) {
        vec2 q = abs(p.xy - vec2(-.09 + .09 * i, i == 1. ? -.08 : -.236));
        if (max(q.x, q.x * .5 + q.y * .866) < .078) colour = honey;
      }
    }
  }
}
