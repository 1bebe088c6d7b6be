// blend alpha, cull off, depth read
#include "bend.glsl"
uniform int IN_WORLD;
uniform vec4 _Color = vec4(1.0);
uniform sampler2D _MainTex;

[vertex]
in vec3 Position;
in vec4 Color;
in vec2 Uv;
out vec4 tint;
out vec2 uv;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz;
    vec4 color = Color * _Color;
    tint = vec4(color.rgb * color.a, color.a);
    uv = Uv;
    gl_Position = inPicture(IN_WORLD != 0 ? bend(p) : p);
}

[fragment]
in vec4 tint;
in vec2 uv;
out vec4 Result;

void main()
{
    Result = tint * texture(_MainTex, uv).a;
}
