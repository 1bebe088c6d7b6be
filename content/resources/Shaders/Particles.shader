// blend alpha, cull off, depth read
#include "bend.glsl"
uniform vec4 _Color = vec4(1.0);
uniform float _Glow;            // 1: adds light instead of covering what lies behind
uniform float _Nearer;          // so much nearer to the viewer when asked what hides it: a flat ring must not sink into the road
uniform sampler2D _MainTex;

[vertex]
in vec3 Position;
in vec4 Color;
in vec2 Uv;
out vec4 tint;
out vec2 uv;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz, bent = bend(p);
    vec4 color = Color * _Color;
    color.a *= 1.0 - fogAt(p);
    tint = vec4(color.rgb * color.a, color.a);
    uv = Uv;
    gl_Position = inPicture(bent);
    vec4 near = inPicture(bent + _Nearer * normalize(Origin - bent));
    gl_Position.z = near.z / near.w * gl_Position.w;
}

[fragment]
in vec4 tint;
in vec2 uv;
out vec4 Result;

void main()
{
    Result = texture(_MainTex, uv) * tint;
    Result.a *= 1.0 - _Glow;
}
