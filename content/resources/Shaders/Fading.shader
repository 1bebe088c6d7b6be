// blend alpha, cull back, depth read
#include "bend.glsl"
#include "light.glsl"
uniform vec4 _Color = vec4(1.0);
uniform float _Fade = 1.0;

[vertex]
in vec3 Position;
in vec3 Normal;
in vec4 Color;
out vec4 seen;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz;
    vec4 color = Color * _Color;
    color.rgb = mix(litBy(lightOn(normalize(mat3(World) * Normal)), color.rgb), _FogColor.rgb, fogAt(p));
    color.a *= clamp(_Fade, 0.0, 1.0);
    seen = vec4(color.rgb * color.a, color.a);
    gl_Position = inPicture(bend(p));
}

[fragment]
in vec4 seen;
out vec4 Result;

void main()
{
    Result = seen;
}
